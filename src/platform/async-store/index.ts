import AsyncStorage from '@react-native-async-storage/async-storage';
import type { AsyncStore as Store } from './types';

export const AsyncStore: Store = AsyncStorage;
