import 'expo';
import { Root } from '#/app/Root';
import { BRAND_PASCALCASE } from '#/constants/brand';
import { runApp } from '#/platform/entry';

runApp(BRAND_PASCALCASE, Root);
