/** How the sandbox misbehaves when a journey asks for it. */
export interface Fault {
  /** Part of the request path that the fault applies to; every path without it. */
  path?: string;
  /** Answer with this status instead of serving the request; 200 where only a body is given. */
  status?: number;
  /** Answer with this in place of what was asked for; a text counts as a web page. */
  body?: unknown;
  /** Answer this many milliseconds late. */
  delay?: number;
  /** Serve the request, but lose its answer. */
  loseAnswer?: boolean;
  /** How often; until it is cleared without it. */
  times?: number;
}

export class Trouble {
  private faults: Fault[] = [];

  add(fault: Fault): void {
    this.faults.push({ ...fault });
  }

  clear(): void {
    this.faults = [];
  }

  /** The fault that this request meets, used up by one. */
  meet(path: string): Fault | undefined {
    const fault = this.faults.find((one) => path.includes(one.path ?? ''));
    if (fault?.times !== undefined) {
      fault.times -= 1;
      if (fault.times <= 0) this.faults = this.faults.filter((one) => one !== fault);
    }
    return fault;
  }
}
