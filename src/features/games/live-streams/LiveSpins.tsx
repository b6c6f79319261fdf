import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LiveStreamsEvents, MALiveStreamsEvents } from '#/constants/app-enums';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import { selectLiveSpinsConfig } from '#/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { type LiveStream, setLiveStreams } from '#/core/store/live-streams';
import { WebView } from '#/platform/web-view';
import { originOf } from '#/platform/web-view/page-address';
import { getInjectableJSPostMessage } from '#/platform/web-view/page-scripts';
import type { PageMessage, WebViewHandle } from '#/platform/web-view/types';

const { host, HOST_BASIC_AUTH_CREDENTIALS } = BuildEnv.appConfig;
const home = originOf(host);
const source = { uri: `${host}/mobileApp/livespins`, headers: { Referer: host, Origin: host } };

interface StreamsMessage {
  eventType: string;
  streams?: unknown;
  error?: unknown;
}

/** The streams come from a page of the website, which runs out of sight while a lobby is on show. */
function LiveSpins() {
  const dispatch = useAppDispatch();
  const config = useAppSelector(selectLiveSpinsConfig);
  const page = useRef<WebViewHandle>(null);
  const [isLobbyVisible, setIsLobbyVisible] = useState(false);
  useEffect(() => eventBus.on(EventBusEvents.IsLobbyVisible, setIsLobbyVisible), []);
  if (!isLobbyVisible) return null;

  function receive({ eventType, streams, error }: StreamsMessage): void {
    if (eventType === LiveStreamsEvents.Ready && config) {
      page.current?.injectJavaScript(
        getInjectableJSPostMessage(MALiveStreamsEvents.Init, config.liveSpinsSdkConfig, home),
      );
    } else if (eventType === LiveStreamsEvents.Success) {
      if (!Array.isArray(streams)) throw new Error('Unexpected content in streams');
      dispatch(setLiveStreams(streams as LiveStream[]));
    } else if (eventType === LiveStreamsEvents.Error) {
      getLogger().error(new AppError('Received error from WebView', 'LiveSpins', error));
    }
  }

  function onMessage({ data, origin }: PageMessage): void {
    if (origin !== home) return;
    try {
      receive(JSON.parse(data));
    } catch (failure) {
      getLogger().error(new AppError('onPostMessageReceived failed', 'LiveSpins', failure));
    }
  }

  return (
    <WebView
      ref={page}
      source={source}
      basicAuth={HOST_BASIC_AUTH_CREDENTIALS}
      shouldLoad={({ url, isTopFrame }) => !isTopFrame || originOf(url) === home}
      onMessage={onMessage}
      style={styles.hidden}
    />
  );
}

export const LiveSpinsWithFeatureFlag = withFeatureFlagCheck(LiveSpins, 'livespins');

const styles = StyleSheet.create({
  // A page that is not drawn at all would be put to sleep.
  hidden: { position: 'absolute', bottom: -1, width: 1, height: 1, flex: undefined, opacity: 0.01 },
});
