/*
 * Keeps the live streams in the store up to date while a lobby is visible. An event mounts a
 * hidden page; the page reports that it is ready, receives its configuration and answers with
 * streams or an error. Streams are read against a declared shape before they are stored, and
 * failures go to the log.
 */
import { useEffect, useRef, useState } from 'react';
import { LiveStreamsEvents, MALiveStreamsEvents } from '#/constants/app-enums';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import { selectLiveSpinsConfig } from '#/core/remote-config/selectors';
import { readServed } from '#/core/served/read-served';
import { list, number, record, type Shape, text } from '#/core/served/shapes';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { type LiveStream, setLiveStreams } from '#/core/store/live-streams';
import { HiddenPage } from '#/ui/outside-pages/HiddenPage';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { type OpenPage, sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';

/**
 * The cast replaces a full check by the compiler, so a change to LiveStream has to be carried over
 * here by hand.
 */
const liveStreams = list(
  record(
    {
      sessionId: text,
      type: text,
      thumbnail: text,
      currentGame: text,
      currentGameTitle: text,
      startTimestamp: number,
      gameStreamId: text,
    },
    ['sessionId', 'startTimestamp'],
  ) as Shape<LiveStream>,
);

const streamsPage = getHostPage('/mobileApp/livespins');

interface StreamsMessage {
  eventType: string;
  /**
   * Unknown because the page supplies it; receive checks for a list before reading it.
   */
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
  // The function that on returns serves as the cleanup. Visibility starts as false, so nothing is
  // mounted until an event says otherwise.
  useEffect(() => eventBus.on(EventBusEvents.IsLobbyVisible, setIsLobbyVisible), []);
  // Leaving the lobby unmounts the page. The next visit mounts a new one, which has to report
  // Ready and be given its configuration again.
  if (!isLobbyVisible) return null;

  function receive({ eventType, streams, error }: StreamsMessage): void {
    // Without a configuration, Ready gets no reply.
    if (eventType === LiveStreamsEvents.Ready && config) {
      sendPostMessageToExternalWebView(page, MALiveStreamsEvents.Init, config.liveSpinsSdkConfig);
    } else if (eventType === LiveStreamsEvents.Success) {
      if (!Array.isArray(streams)) throw new Error('Unexpected content in streams');
      dispatch(setLiveStreams(readServed(liveStreams, streams, 'the live streams')));
    } else if (eventType === LiveStreamsEvents.Error) {
      // The streams already in the store stay as they are.
      getLogger().error(new AppError('Received error from WebView', 'LiveSpins', error));
    }
  }

  // Keeps a bad message from throwing into the page component. Taking the message apart happens in
  // receive's parameters, inside the try, so even a null message ends in the log.
  function onMessage(message: StreamsMessage): void {
    try {
      receive(message);
    } catch (failure) {
      getLogger().error(describeFailure(failure));
    }
  }

  return <HiddenPage ref={page} page={streamsPage} parseError={describeFailure} onMessage={onMessage} />;
}

export const LiveSpinsWithFeatureFlag = withFeatureFlagCheck(LiveSpins, 'livespins');
