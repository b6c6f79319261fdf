import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LiveStreamsEvents, MALiveStreamsEvents } from '#/constants/app-enums';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import { selectLiveSpinsConfig } from '#/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { type LiveStream, setLiveStreams } from '#/core/store/live-streams';
import { originOf } from '#/platform/web-view/page-address';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import { type OpenPage, sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';

const streamsPage = getHostPage('/mobileApp/livespins');

interface StreamsMessage {
  eventType: string;
  streams?: unknown;
  error?: unknown;
}

const describeFailure = (failure: unknown) =>
  new AppError('onPostMessageReceived failed', 'LiveSpins', failure);

/** The streams come from a page of the website, which runs out of sight while a lobby is on show. */
function LiveSpins() {
  const dispatch = useAppDispatch();
  const config = useAppSelector(selectLiveSpinsConfig);
  const page = useRef<OpenPage>(null);
  const [isLobbyVisible, setIsLobbyVisible] = useState(false);
  useEffect(() => eventBus.on(EventBusEvents.IsLobbyVisible, setIsLobbyVisible), []);
  if (!isLobbyVisible) return null;

  function receive({ eventType, streams, error }: StreamsMessage): void {
    if (eventType === LiveStreamsEvents.Ready && config) {
      sendPostMessageToExternalWebView(page, MALiveStreamsEvents.Init, config.liveSpinsSdkConfig);
    } else if (eventType === LiveStreamsEvents.Success) {
      if (!Array.isArray(streams)) throw new Error('Unexpected content in streams');
      dispatch(setLiveStreams(streams as LiveStream[]));
    } else if (eventType === LiveStreamsEvents.Error) {
      getLogger().error(new AppError('Received error from WebView', 'LiveSpins', error));
    }
  }

  function onMessage(message: StreamsMessage): void {
    try {
      receive(message);
    } catch (failure) {
      getLogger().error(describeFailure(failure));
    }
  }

  return (
    <OutsidePage
      ref={page}
      page={streamsPage}
      shouldLoad={({ url, isTopFrame }) => !isTopFrame || originOf(url) === streamsPage.origin}
      parseError={describeFailure}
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
