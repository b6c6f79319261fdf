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

interface HeldFault extends Fault {
  /** Comes true when the request may go on. */
  until?: Promise<void>;
}

export class Trouble {
  private faults: HeldFault[] = [];
  private holding = new Set<HeldFault>();

  add(fault: Fault): void {
    this.faults.push({ ...fault });
  }

  /**
   * Keeps requests waiting until the function that it returns is called, so that a journey which acts meanwhile
   * races no clock. They then meet the rest of the fault; later ones are served as ever.
   */
  hold(fault: Fault): () => void {
    let letGo = () => {};
    const until = new Promise<void>((resolve) => {
      letGo = resolve;
    });
    const held = { ...fault, until };
    this.faults.push(held);
    return () => {
      this.remove(held);
      this.holding.delete(held);
      letGo();
    };
  }

  /** Whether a request has arrived that waits to be let go. */
  get isHolding(): boolean {
    return this.holding.size > 0;
  }

  clear(): void {
    this.faults = [];
  }

  /** The fault that this request meets, used up by one. */
  meet(path: string): HeldFault | undefined {
    const fault = this.faults.find((one) => path.includes(one.path ?? ''));
    if (fault?.until) this.holding.add(fault);
    if (fault?.times !== undefined) {
      fault.times -= 1;
      if (fault.times <= 0) this.remove(fault);
    }
    return fault;
  }

  private remove(fault: Fault): void {
    this.faults = this.faults.filter((one) => one !== fault);
  }
}
