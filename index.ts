// Sets up what every native module of the framework expects to find, so it runs before any of them.
import 'expo-modules-core';
import 'expo';
import { Root } from '#/app/Root';
import { BRAND_PASCALCASE } from '#/constants/brand';
import { runApp } from '#/platform/entry';

runApp(BRAND_PASCALCASE, Root);
