/** The services' own time: tests can stop it, let it run on and move it forward. */
export class Clock {
  private stoppedAt: number | undefined
  private ahead = 0

  constructor(private readonly realNow: () => number) {}

  now(): number {
    return this.stoppedAt ?? this.realNow() + this.ahead
  }

  get isStopped(): boolean {
    return this.stoppedAt !== undefined
  }

  stop(): void {
    this.stoppedAt = this.now()
  }

  /** Goes on from where it was stopped. */
  resume(): void {
    if (this.stoppedAt === undefined) return
    this.ahead = this.stoppedAt - this.realNow()
    this.stoppedAt = undefined
  }

  advance(milliseconds: number): void {
    if (this.stoppedAt === undefined) this.ahead += milliseconds
    else this.stoppedAt += milliseconds
  }
}
