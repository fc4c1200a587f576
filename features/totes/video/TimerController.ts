/** A countdown that fires once. */
export class TimerController {
  /** It has fired since the last reset. */
  isTimerEnd = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly timeout: number,
    private readonly onTimeEnd: () => void,
  ) {}

  get isRunning(): boolean {
    return this.timer !== undefined;
  }

  restart() {
    this.end();
    this.isTimerEnd = false;
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.isTimerEnd = true;
      this.onTimeEnd();
    }, this.timeout);
  }

  end() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
