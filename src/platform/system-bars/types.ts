type BarContent = 'light' | 'dark';

export interface SystemBarsProps {
  /** Colour of what the bars show; the app draws underneath them. */
  style: { statusBar: BarContent; navigationBar: BarContent };
  hidden?: { statusBar?: boolean; navigationBar?: boolean };
}
