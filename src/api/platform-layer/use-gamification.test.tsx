import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { BRAND_LOWERCASE } from '#/constants/brand';
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { useGetPrizeLists } from './use-gamification';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>;
const prizes = [{ id: 1, positions: { 1: { first: { tenantName: BRAND_LOWERCASE, name: 'A car' } } } }];

test('a tournament shows no prizes of the one before it, and keeps its own while they are asked for again', async () => {
  await givenAnswers({ localisation: { market: 'en', license: 'curacao' } });
  const asked: unknown[] = [];
  bindBaseQuery(ostrixlayerApi, async ({ params }) => {
    asked.push(params?.ids);
    if (asked.length > 1) return { error: { status: 500, data: null } };
    return { data: { status: 'Success', data: prizes } };
  });
  const { result, rerender } = renderHook(({ id }) => useGetPrizeLists(id), {
    wrapper,
    initialProps: { id: '1' as string | null },
  });
  await waitFor(() => expect(result.current.data.data).toHaveLength(1));

  await act(async () => {
    await result.current.refetch();
  });
  expect(asked).toEqual(['1', '1']);
  expect(result.current.data.data).toHaveLength(1);

  rerender({ id: null });
  expect(result.current.data.data).toEqual([]);
  rerender({ id: '2' });
  expect(result.current).toMatchObject({ isLoading: true, data: { data: [] } });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.data.data).toEqual([]);
});
