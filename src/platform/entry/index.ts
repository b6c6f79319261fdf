import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone's activity draws the component by this name. */
export function runApp(name: string, Root: ComponentType): void {
  AppRegistry.registerComponent(name, () => Root);
}
