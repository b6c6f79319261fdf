/*
 * Drives the running app by sending touch, text and system events and by looking at its tree of
 * views. Whatever needs a view first polls for it through until, which gives up once the patience
 * runs out. Names are matched in find, and viewAt decides which view a touch really meets. A
 * restart replaces the phone, so it must be read from the device anew afterwards.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Device } from './device';
import type { Phone } from './phone';
import { SCREEN } from './screen/drawing';
import { type Box, type View, walk } from './screen/view';

const PATIENCE = 20_000;
/** A finger rests for a moment. */
const TOUCH = 60;

/** The phone's app in somebody's hands: touches go to whatever lies on top. */
export class PhoneDevice implements Device {
  constructor(public phone: Phone) {}

  async press(what: string): Promise<void> {
    const view = await this.reach(what);
    this.touch(view, 'topTouchStart');
    await wait(TOUCH);
    this.touch(view, 'topTouchEnd');
    await wait(TOUCH);
  }

  /**
   * Both presses go to one view with nothing awaited between them, so the view is not looked up
   * again after the first.
   */
  async pressTwiceAtOnce(what: string): Promise<void> {
    const view = await this.reach(what);
    for (const touch of ['topTouchStart', 'topTouchEnd', 'topTouchStart', 'topTouchEnd'])
      this.touch(view, touch);
    await wait(TOUCH);
  }

  async type(field: string, text: string): Promise<void> {
    const view = await this.reach(field);
    const { drawing } = this.phone;
    drawing.send(view, 'topFocus');
    drawing.send(view, 'topChange', { text, eventCount: 1 });
    await wait(TOUCH);
    drawing.send(view, 'topEndEditing', { text });
    drawing.send(view, 'topBlur');
    await wait(TOUCH);
  }

  async sees(what: string): Promise<void> {
    // A box that starts at SCREEN.width lies wholly to the right, one that ends at 0 wholly to the
    // left. Boxes above or below the screen still count as seen.
    const isBeside = ({ x, width }: Box) => x > SCREEN.width - 1 || x + width < 1;
    await this.until(() => this.find(what).find(({ box }) => !isBeside(box)), `${what} is not to be seen`);
  }

  async pageIn(webView: string) {
    return this.until(() => this.phone.pages?.find(webView), `There is no page in ${webView}`);
  }

  async seesChat(): Promise<void> {
    // The list runs on over restarts, so a chat opened before one still counts.
    const { calls } = this.phone.modules;
    await this.until(
      () => calls.find(({ method }) => method === 'presentIntercom'),
      'The chat has not opened',
    );
  }

  async goBack(): Promise<void> {
    this.phone.emit('hardwareBackPress');
    await wait(TOUCH);
  }

  async leaveAndReturn(): Promise<void> {
    for (const state of ['background', 'active']) {
      this.phone.emit('appStateDidChange', { app_state: state });
      await wait(TOUCH);
    }
  }

  async returnByMessage(data: Record<string, string>): Promise<void> {
    this.phone.emit('rnfb_messaging_notification_opened', { messageId: '1', data });
    await this.leaveAndReturn();
  }

  async startAgain(): Promise<void> {
    this.phone = await this.phone.startAgain();
  }

  async measure(screen: string): Promise<Record<string, Box>> {
    const root = this.find(screen).at(-1);
    // fromEntries keeps the last of equal keys, so the reversal lets the first view that walk
    // yields win for a repeated testID. Without a root the record is empty.
    const parts = [...walk(root ? [root] : [], (view) => !view.isHidden)].toReversed();
    return Object.fromEntries(
      parts.filter(({ props }) => props.testID).map(({ props, box }) => [props.testID, box]),
    );
  }

  private find(what: string): View[] {
    const isMeant = ({ name, props, text }: View) =>
      props.testID === what ||
      props.accessibilityLabel === what ||
      (name === 'RCTText' && text.trim() === what);
    return [...walk(this.phone.drawing.views, (view) => !view.isHidden)].filter(isMeant);
  }

  /** The view that a finger meets in the middle of what is meant. Nothing is scrolled: the day touches what is in sight. */
  private reach(what: string): Promise<View> {
    return this.until(() => {
      for (const view of this.find(what).toReversed()) {
        // A disabled view is passed over, so a press waits until it is enabled.
        if (view.props.accessibilityState?.disabled) continue;
        const met = this.viewAt(middleOf(view.box));
        // If something else lies on top, this fails and the search goes on. The view returned is
        // the one met, which may be a child of the one named.
        if (met && [...walk([view])].includes(met)) return met;
      }
    }, `${what} cannot be touched`);
  }

  private viewAt(point: Point, views = this.phone.drawing.views): View | undefined {
    // Later siblings lie on top, hence the reversed order, and children are tried before their
    // parent.
    for (const view of views.toReversed()) {
      const { pointerEvents = 'auto', overflow } = view.props;
      const isInside = contains(view.box, point);
      if (view.isHidden || pointerEvents === 'none') continue;
      // Children may stick out of their parent, so a miss ends the search here just for views that
      // clip.
      if (!isInside && (overflow === 'hidden' || view.name.endsWith('ScrollView'))) continue;
      const child = pointerEvents === 'box-only' ? undefined : this.viewAt(point, view.children);
      if (child) return child;
      // With box-none the touch falls through to what lies below, and raw text leaves it to the
      // view around it.
      if (isInside && pointerEvents !== 'box-none' && view.name !== 'RCTRawText') return view;
    }
  }

  private touch(view: View, type: string): void {
    const { x, y } = middleOf(view.box);
    const { tag } = view.identity;
    const timestamp = performance.now();
    const finger = { identifier: 0, target: tag, pageX: x, pageY: y, locationX: 1, locationY: 1, timestamp };
    // Once the finger lifts, touches is empty, while changedTouches still names it.
    const touches = type === 'topTouchStart' ? [finger] : [];
    this.phone.drawing.send(view, type, { ...finger, touches, changedTouches: [finger] });
  }

  private async until<Found>(look: () => Found | undefined, complaint: string): Promise<Found> {
    const end = performance.now() + PATIENCE;
    for (;;) {
      const found = look();
      if (found) return found;
      // The time is checked after a look, so there is at least one. Faults and the text on the
      // screen go into the error, as they may tell why nothing was found.
      if (performance.now() > end) throw new Error([complaint, ...this.phone.faults, this.read()].join('\n'));
      await wait(TOUCH);
    }
  }

  /** What is written on the screen. */
  private read(): string {
    const views = [...walk(this.phone.drawing.views, (view) => !view.isHidden)];
    return views.flatMap(({ name, text }) => (name === 'RCTText' ? text.trim() : [])).join(' | ');
  }
}

interface Point {
  x: number;
  y: number;
}

const middleOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/**
 * Edges count as inside, so even a box of no size contains its own middle.
 */
const contains = ({ x, y, width, height }: Box, point: Point) =>
  point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;
