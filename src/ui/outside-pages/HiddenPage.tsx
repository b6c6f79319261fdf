import { StyleSheet } from 'react-native';
import { originOf } from '#/platform/web-view/page-address';
import { OutsidePage, type OutsidePageProps } from './OutsidePage';
import type { WebViewPostMessage } from './page-messages';

type Props<Message> = Omit<OutsidePageProps<Message>, 'shouldLoad' | 'style'>;

/** A page that works for the app out of the player's sight, and never leaves its own website. */
export const HiddenPage = <Message extends object = WebViewPostMessage>(props: Props<Message>) => (
  <OutsidePage
    {...props}
    shouldLoad={({ url, isTopFrame }) => !isTopFrame || originOf(url) === props.page.origin}
    style={styles.hidden}
  />
);

const styles = StyleSheet.create({
  // A page that is not drawn at all would be put to sleep.
  hidden: { position: 'absolute', bottom: -1, width: 1, height: 1, flex: undefined, opacity: 0.01 },
});
