import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'expo-status-bar';
import { createElement, Fragment } from 'react';
import type { SystemBarsProps } from './types';

/** The most recently mounted one decides how the phone's own bars look. */
export const SystemBars = ({ style, hidden }: SystemBarsProps) =>
  createElement(
    Fragment,
    null,
    createElement(StatusBar, { style: style.statusBar, hidden: hidden?.statusBar }),
    createElement(NavigationBar, { style: style.navigationBar, hidden: hidden?.navigationBar }),
  );
