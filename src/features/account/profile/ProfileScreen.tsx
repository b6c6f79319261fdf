import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useUserProfileQuery } from '#/core/requests/core-endpoints';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { ProfileInfo } from './ProfileInfo';

const ROWS = 8;

/** The player's details as the back office holds them. */
export const ProfileScreen = () => (
  <ModalLayout testID="ProfileScreen-root">
    <Profile />
  </ModalLayout>
);

function Profile() {
  const {
    data: profile,
    isError,
    isFetching,
    refetch,
  } = useUserProfileQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });
  if (profile?.status && profile.status !== 'SUCCESS') {
    return <ErrorScreen description={profile.errorCode ?? undefined} />;
  }
  // The answer's own words are not for players.
  if (isError) return <ErrorScreen />;
  return (
    <ScrollView
      refreshControl={
        <RefreshControl refreshing={isFetching} onRefresh={refetch} colors={[AppColors.primary]} />
      }
      contentContainerStyle={styles.content}
    >
      {isFetching || !profile ? (
        <ProfileScreenSkeleton />
      ) : (
        withEnteringAnimation(<ProfileInfo profile={profile} />)
      )}
    </ScrollView>
  );
}

const ProfileScreenSkeleton = () =>
  Array.from({ length: ROWS }, (_, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all alike.
    <View key={row} style={styles.placeholder}>
      <Skeleton width={scale(90)} height={scale(14)} />
      <Skeleton width={scale(190)} height={scale(18)} />
    </View>
  ));

const styles = StyleSheet.create({
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(12) },
  placeholder: { gap: scale(6), paddingVertical: scale(13) },
});
