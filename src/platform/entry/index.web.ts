import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { keepSizesOfHiddenPages } from './layout-watch.web';

export function runApp(name: string, Root: ComponentType): void {
  keepSizesOfHiddenPages();
  AppRegistry.registerComponent(name, () => Root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
