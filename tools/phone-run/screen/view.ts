export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What stays of a view while it is drawn anew. */
interface Identity {
  tag: number;
  name: string;
  /** By which React knows whom an event concerns. */
  handle: unknown;
  /** On the screen, once laid out. */
  box?: Box;
  /** In the view that holds it. */
  frame?: Box;
  /** The frame that the app has heard of. */
  told?: string;
  /** Set past React, as animations do. */
  overrides: Record<string, unknown>;
}

/** One drawing of a native view. */
export class View {
  constructor(
    readonly identity: Identity,
    private readonly given: Record<string, unknown>,
    public children: View[] = [],
  ) {}

  /** Typed by whoever reads them: each native view has its own. */
  // biome-ignore lint/suspicious/noExplicitAny: styles, addresses, texts and flags in one.
  get props(): Record<string, any> {
    return { ...this.given, ...this.identity.overrides };
  }

  get name(): string {
    return this.identity.name;
  }

  get box(): Box {
    return this.identity.box ?? { x: 0, y: 0, width: 0, height: 0 };
  }

  get text(): string {
    if (this.name === 'RCTRawText') return String(this.props.text ?? '');
    return this.children.map(({ text }) => text).join('');
  }

  get isHidden(): boolean {
    const { display, opacity } = this.props;
    return display === 'none' || opacity === 0;
  }

  with(props: Record<string, unknown>, children = this.children): View {
    return new View(this.identity, { ...this.given, ...props }, [...children]);
  }
}

/** Each view and what it holds; those beneath come first. */
export function* walk(views: View[], enters: (view: View) => boolean = () => true): Generator<View> {
  for (const view of views) {
    if (!enters(view)) continue;
    yield view;
    yield* walk(view.children, enters);
  }
}
