/*
 * Binds the react-redux hooks to this store's types, so components need not annotate state or
 * dispatch themselves.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './store';

export { skipToken } from '@reduxjs/toolkit/query/react';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** @public */
export const useThunkDispatch = useAppDispatch;
export const useAppSelector = useSelector.withTypes<RootState>();
