import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { LandingScreen } from '@/screens/auth/landing/LandingScreen';
import type { RouteName, RouteParams } from '@/services/routes';
import { isSandbox } from '@/settings/build';
import type { LoadScreen } from './LazyScreen';
import { screensRegistry } from './registries/screensRegistry';

interface Route {
  name: RouteName;
  /** Only the very first screen is part of the app's first file; all others are loaded when opened. */
  screen: ComponentType | { load: LoadScreen };
  options?: NativeStackNavigationOptions;
  /** What the screen gets where its opener passes nothing. */
  initialParams?: RouteParams[RouteName];
}

const FOR_DEVELOPERS: Route[] = [
  { name: 'ShowcaseScreen', screen: { load: screensRegistry.ShowcaseScreen } },
];

export const ROUTES: readonly Route[] = [
  { name: 'LandingScreen', screen: LandingScreen },
  ...(isSandbox ? FOR_DEVELOPERS : []),
];
