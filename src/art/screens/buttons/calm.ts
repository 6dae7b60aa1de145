/** What leads back, and the settings: paler than the button that leads on. */
export const calm = { multiply: [0.5, 0.5, 0.5], add: [112, 104, 124] } as const;
