import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import type { WebViewHandle, WebViewProps } from '#/platform/web-view/types';
import { OutsidePage } from './OutsidePage';
import { type OpenPage, sendPostMessageToExternalWebView } from './page-messages';

const page = {
  uri: 'https://casino.example/cashier',
  origin: 'https://casino.example',
  headers: {} as never,
};
let mockProps: WebViewProps;
const mockInject = jest.fn<void, [string]>();
let mockViews = 0;

jest.mock('#/platform/web-view', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView(given: WebViewProps) {
      mockProps = given;
      useImperativeHandle(given.ref, (): WebViewHandle => ({ injectJavaScript: mockInject }));
      useEffect(() => {
        mockViews++;
      }, []);
      return null;
    },
  };
});

const ref = createRef<OpenPage>();
const open = () =>
  render(
    <OutsidePage
      ref={ref}
      page={page}
      scriptBeforeContent="window.postMessage('number')"
      scriptAfterLoad="window.postMessage('birth date')"
      onMessage={() => {}}
    />,
  );

test('a page that has come from elsewhere receives nothing, whatever it has made of its functions', () => {
  open();
  sendPostMessageToExternalWebView(ref, 'MA_UPDATE_TOKENS', { accessToken: 'secret' });
  const scripts = [mockProps.scriptBeforeContent, mockProps.scriptAfterLoad, ...mockInject.mock.calls.flat()];
  const receiveAt = (origin: string) => {
    const postMessage = jest.fn();
    for (const script of scripts) new Function('window', script ?? '')({ location: { origin }, postMessage });
    return postMessage.mock.calls.length;
  };
  expect(receiveAt('https://provider.example')).toBe(0);
  expect(receiveAt(page.origin)).toBe(3);
});

test('a page whose place another has taken is opened anew', () => {
  open();
  const before = mockViews;
  act(() => mockProps.onReplaced?.());
  expect(mockViews).toBe(before + 1);
});
