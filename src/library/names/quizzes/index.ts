/** The clips of the quizzes. */
export const quizzes = {};
