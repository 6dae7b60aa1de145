export interface State {
  loopCntC: number;
}
