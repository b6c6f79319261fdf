import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { followLink } from '#/core/navigation/follow-link';
import { voidFn } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Slot {
  content: ReactNode;
  setContent: (content: ReactNode) => void;
}

/** Where a page's content puts the bar that stays at the bottom while the page scrolls. */
export const FloatingBannerContext = createContext<Slot>({ content: null, setContent: voidFn });

export function FloatingBannerContextProvider({ children }: { children: ReactNode }) {
  const [content, setContent] = useState<ReactNode>(null);
  return <FloatingBannerContext value={{ content, setContent }}>{children}</FloatingBannerContext>;
}

interface Banner {
  cta?: { url?: string; label?: string };
  message?: string;
}

/** Draws nothing where it stands in the page. */
export function StaticContentFloatingBanner({ cta, message }: Banner) {
  const { setContent } = use(FloatingBannerContext);
  const { url = '', label } = cta ?? {};
  const fill = useEffectEvent(setContent);
  useEffect(() => {
    if (!label) return;
    fill(<FloatingBar url={url} label={label} message={message} />);
    return () => fill(null);
  }, [url, label, message]);
  return null;
}

const FloatingBar = ({ url, label, message }: { url: string; label: string; message?: string }) => (
  <View style={styles.bar}>
    {message ? <Text style={styles.message}>{message}</Text> : null}
    <Button
      color="accent"
      title={label}
      titleProps={{ numberOfLines: 2 }}
      onPress={() => followLink(url, { closesModals: true })}
      containerStyle={message ? styles.button : styles.wideButton}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(6),
    marginHorizontal: scale(13),
    marginBottom: scale(6),
    padding: scale(10),
    borderWidth: 1,
    // Tells the bar from dark parts of the page beneath it.
    borderColor: AppColors.white33,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.backgroundSecondary,
  },
  message: { flex: 1, fontSize: scale(16), fontWeight: '500', color: AppColors.textSecondary },
  button: { maxWidth: '55%' },
  wideButton: { flex: 1 },
});
