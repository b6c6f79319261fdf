import { loadYoga, type Yoga } from 'yoga-layout/load';
import { layOut } from './layout';
import { type Box, View, walk } from './view';

export const SCREEN = { width: 412, height: 915 };

interface DrawingListener {
  onDrawing(): void;
  onShown(view: View): void;
  onGone(view: View): void;
  /** What the app tells a native view to do. */
  onCommand(view: View, command: string, args: unknown[]): void;
}

type Dispatch = (handle: unknown, type: string, payload: object) => void;

const rectangle = ({ x, y, width, height }: Box) => [x, y, width, height];

/** Takes what React draws, lays it out and sends the views' events back: the phone's side of its renderer. */
export class Drawing {
  private readonly surfaces = new Map<number, View[]>();
  private dispatch: Dispatch = () => {};
  private isStale = false;
  private isReportDue = false;

  private shown = new Map<View['identity'], View>();

  static async create(listener: DrawingListener) {
    return new Drawing(await loadYoga(), listener);
  }

  private constructor(
    private readonly yoga: Yoga,
    private readonly listener: DrawingListener,
  ) {}

  /** All that is on the screen, where it is now. */
  get views(): View[] {
    this.settle();
    return [...this.surfaces.values()].flat();
  }

  send({ identity }: View, type: string, payload: object = {}): void {
    this.dispatch(identity.handle, type, { target: identity.tag, ...payload });
  }

  /** React measures as soon as it has drawn, so places are worked out when somebody asks. */
  private settle(): void {
    if (this.isStale) layOut(this.yoga, [...this.surfaces.values()].flat(), SCREEN);
    this.isStale = false;
  }

  private boxOf(view: View): Box {
    this.settle();
    return view.box;
  }

  private complete(surface: number, views: View[]): void {
    this.surfaces.set(surface, views);
    this.isStale = true;
    this.listener.onDrawing();
    if (!this.isReportDue) setImmediate(() => this.report());
    this.isReportDue = true;
  }

  /** Tells the app what has come onto the screen, and where it is. */
  private report(): void {
    this.isReportDue = false;
    const before = this.shown;
    const views = [...walk(this.views)];
    this.shown = new Map(views.map((view) => [view.identity, view]));
    for (const [identity, view] of before) {
      if (!this.shown.has(identity)) this.listener.onGone(view);
    }
    for (const view of views) {
      const { identity, props } = view;
      const told = JSON.stringify(identity.frame);
      if (told !== identity.told && props.onLayout) this.send(view, 'topLayout', { layout: identity.frame });
      identity.told = told;
      if (!before.has(identity)) this.listener.onShown(view);
    }
  }

  /** What React calls, by its own names. */
  readonly manager = {
    createNode: (tag: number, name: string, _: number, props: object | null, handle: unknown) =>
      new View({ tag, name, handle, overrides: {} }, { ...props }),
    cloneNodeWithNewChildren: (view: View) => view.with({}, []),
    cloneNodeWithNewProps: (view: View, props: object) => view.with({ ...props }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => view.with({ ...props }, []),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (surface: number, views: View[]) => this.complete(surface, views),
    registerEventHandler: (dispatch: Dispatch) => {
      this.dispatch = dispatch;
    },
    measure: (view: View, tell: (...place: number[]) => void) => {
      const { x, y, width, height } = this.boxOf(view);
      tell(x, y, width, height, x, y);
    },
    measureInWindow: (view: View, tell: (...place: number[]) => void) => tell(...rectangle(this.boxOf(view))),
    measureLayout: (view: View, from: View, _: () => void, tell: (...place: number[]) => void) => {
      const { x, y, width, height } = this.boxOf(view);
      tell(x - from.box.x, y - from.box.y, width, height);
    },
    getBoundingClientRect: (view: View) => rectangle(this.boxOf(view)),
    setNativeProps: ({ identity }: View, props: object) => {
      Object.assign(identity.overrides, props);
      this.isStale = true;
    },
    dispatchCommand: (view: View, command: string, args: unknown[]) =>
      this.listener.onCommand(view, command, args),
    setIsJSResponder() {},
  };
}
