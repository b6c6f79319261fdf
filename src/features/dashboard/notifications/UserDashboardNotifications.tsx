import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, use, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, FadeIn, SlideInUp } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { DashboardNotificationComponents as Kinds } from '#/constants/content';
import type { TranslationKey } from '#/constants/translation-keys';
import { expandNotificationsOnInitSignal } from '#/core/events/signals';
import { useSignalValue } from '#/core/signals';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { WithdrawalsNotification } from '#/features/cashier/entry';
import { LimitsNotification } from '#/features/limits/entry';
import { Accordion } from '#/ui/accordion/Accordion';
import { expoOut } from '#/ui/animations/easings';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { NotificationStatusBar } from '#/ui/layout/status-bar';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { CommunicationNotification, KycNotification } from './account-notices';
import { UserDashboardNotificationsSettings } from './settings';
import type { NoticeKind } from './use-notices';
import { useNotificationScrollHandler } from './use-notification-scroll-handler';

const { ANIMATION_DURATION, NOTIFICATION_BAR_HEIGHT } = UserDashboardNotificationsSettings;

const NOTICES: Record<NoticeKind, { title: TranslationKey; Notice: ComponentType }> = {
  [Kinds.PendingWithdrawals]: { title: 'cashier.pendingWithdrawals', Notice: WithdrawalsNotification },
  [Kinds.KYC]: { title: 'userNotifications.kycTitle', Notice: KycNotification },
  [Kinds.Limits]: { title: 'userNotifications.gamblingLimits', Notice: LimitsNotification },
  [Kinds.CommunicationPreferences]: {
    title: 'userNotifications.commsTitle',
    Notice: CommunicationNotification,
  },
};

const NONE: readonly NoticeKind[] = [];

interface Props {
  notices: readonly NoticeKind[];
  /** Moves the bar out of sight while the player scrolls. */
  animationStyle: AnimatedStyle<ViewStyle>;
  onExpand: () => void;
}

/** The bar at the top of the dashboard that unfolds to what waits for the player. */
export function UserDashboardNotifications({ notices, animationStyle, onExpand }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  /** Until the player has a say, the first ones: some come later than the bar. */
  const [chosenNotices, setOpenNotices] = useState<readonly NoticeKind[]>();
  const openNotices = chosenNotices ?? notices.slice(0, 2);
  const { top } = useSafeAreaInsets();
  const { height } = useSafeAreaFrame();
  const collapse = () => setIsExpanded(false);
  const expand = () => {
    setIsExpanded(true);
    onExpand();
  };
  const close = () => {
    collapse();
    setOpenNotices(NONE);
  };
  const open = () => {
    expand();
    setOpenNotices(notices);
  };
  useExpansionAfterLogin(expand);
  useFocusEffect(() => collapse);

  return (
    <>
      {isExpanded && (
        <Animated.View entering={FadeIn.duration(ANIMATION_DURATION)} style={[styles.overlay, { height }]}>
          {/* The browser tells of a short touch only when it ends. */}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translate('labels.close')}
            onPressIn={close}
            onPress={close}
            style={styles.fill}
          />
        </Animated.View>
      )}
      <Animated.View entering={entering} style={styles.bar}>
        <Animated.View testID="UserDashboardNotifications" style={animationStyle}>
          <Accordion
            sections={BAR}
            activeSections={isExpanded ? OPEN : CLOSED}
            onToggle={isExpanded ? close : open}
            duration={ANIMATION_DURATION}
            containerStyle={[styles.body, { marginTop: top }]}
            headerTouchableStyle={styles.header}
            showRightIcon
            renderHeader={() => <BarHeader count={notices.length} />}
            renderContent={() => (
              <NoticeList
                notices={notices}
                openNotices={openNotices}
                onOpenNoticesChange={setOpenNotices}
                onClose={collapse}
              />
            )}
          />
        </Animated.View>
      </Animated.View>
      <NotificationStatusBar />
    </>
  );
}

const BAR = [{}];
const OPEN = [0];
const CLOSED: number[] = [];

const entering = SlideInUp.duration(600).delay(200).easing(expoOut);

/** A moment later, so that the player sees where it comes from. */
function useExpansionAfterLogin(expand: () => void): void {
  const isWanted = useSignalValue(expandNotificationsOnInitSignal);
  const expandNow = useEffectEvent(expand);
  useEffect(() => {
    if (!isWanted) return;
    const timer = nextTick(expandNow, 1000);
    return () => clearTimeout(timer);
  }, [isWanted]);
}

const BarHeader = ({ count }: { count: number }) => (
  <View style={styles.label}>
    <Text style={styles.title}>{translate('labels.userNotificationsLabel')}</Text>
    <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.count}>
      {count}
    </Text>
  </View>
);

interface ListProps {
  notices: readonly NoticeKind[];
  openNotices: readonly NoticeKind[];
  onOpenNoticesChange: (notices: readonly NoticeKind[]) => void;
  onClose: () => void;
}

function NoticeList({ notices, openNotices, onOpenNoticesChange, onClose }: ListProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useSafeAreaFrame();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const gestures = useNotificationScrollHandler(onClose);
  const sections = notices.map((kind) => ({ kind, ...NOTICES[kind] }));
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onTouchStart={gestures.handleTouchStart}
      onTouchMove={gestures.handleTouchMove}
      onScroll={gestures.handleScroll}
      onScrollEndDrag={gestures.handleScrollEndDrag}
      style={{ maxHeight: (height - top - bottom - tabBarHeight) * 0.85 }}
    >
      <Accordion
        sections={sections}
        activeSections={notices.flatMap((kind, index) => (openNotices.includes(kind) ? index : []))}
        onToggle={(index, wasExpanded) => {
          const toggled = notices[index];
          const others = openNotices.filter((kind) => kind !== toggled);
          onOpenNoticesChange(wasExpanded || !toggled ? others : [...others, toggled]);
        }}
        duration={ANIMATION_DURATION}
        headerTouchableStyle={styles.header}
        contentContainerStyle={styles.notice}
        showRightIcon
        DividerComponent={NoticeDivider}
        renderHeader={({ title }) => (
          <View style={styles.label}>
            <View style={styles.dot} />
            <Text style={styles.title}>{translate(title)}</Text>
          </View>
        )}
        renderContent={({ kind, Notice }) => (
          <ContentBoundary name={kind}>
            <Notice />
          </ContentBoundary>
        )}
      />
    </ScrollView>
  );
}

const NoticeDivider = () => <Divider width={1} color={AppColors.divider} />;

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: AppColors.overlay },
  fill: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  body: { backgroundColor: AppColors.notificationBarBackground },
  header: { height: NOTIFICATION_BAR_HEIGHT, paddingHorizontal: scale(16) },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: { flexShrink: 1, fontSize: scale(15), fontWeight: '700', color: AppColors.white },
  count: {
    minWidth: scale(22),
    paddingHorizontal: scale(6),
    borderRadius: scale(11),
    overflow: 'hidden',
    fontSize: scale(13),
    lineHeight: scale(22),
    fontWeight: '800',
    textAlign: 'center',
    color: AppColors.textPrimary,
    backgroundColor: AppColors.yellow,
  },
  dot: { width: scale(6), height: scale(6), borderRadius: scale(3), backgroundColor: AppColors.yellow },
  notice: { paddingHorizontal: scale(16), paddingBottom: scale(16) },
});
