import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import { createOverlay } from './overlays/overlay-host';
import { nextTick } from './utils/timing';

export const TOAST_TYPES = {
  INFO: 'INFO',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  LIGHT: 'LIGHT',
  GRADIENT: 'GRADIENT',
} as const;

export type ToastType = keyof typeof TOAST_TYPES;

export const DEFAULT_TOAST_DURATION = 3000;

/** A notice needs a title or a message; hosts ignore one without either. */
export interface ToastOptions {
  title?: string;
  message?: string;
  type?: ToastType;
  /** Milliseconds on screen, by default `DEFAULT_TOAST_DURATION`; a negative value stays until it is closed. */
  duration?: number | string | null;
  position?: 'top' | 'bottom';
  /** Shown when the notice has no `type`, which brings its own icon. */
  icon?: string;
  iconStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<TextStyle>;
  /** Its presence makes a tap close the notice. */
  onPress?: () => void;
  /** Its presence shows the close cross. */
  onClose?: () => void;
  backgroundImage?: string;
  backgroundImageStyle?: StyleProp<ImageStyle>;
  /** Milliseconds before the notice is shown. */
  delay?: number;
}

export interface ToastHandle {
  show(options: ToastOptions): void;
  hide(): void;
}

export const toastOverlay = createOverlay<ToastHandle>();

function show(options: ToastOptions): void {
  nextTick(() => toastOverlay.current()?.show(options), options.delay);
}

/** Notices for the player, raised from anywhere; with no host on screen they are dropped. */
export const Toast = {
  show,
  success: (options: ToastOptions) => show({ ...options, type: TOAST_TYPES.SUCCESS }),
  info: (options: ToastOptions) => show({ ...options, type: TOAST_TYPES.INFO }),
  error: (options: ToastOptions) => show({ ...options, type: TOAST_TYPES.ERROR }),
  hide: () => toastOverlay.current()?.hide(),
};
