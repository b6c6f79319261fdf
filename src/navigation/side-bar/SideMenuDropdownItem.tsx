import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EXTERNAL_NAVIGATION_ITEMS } from '#/constants/markets';
import { drawerController } from '#/core/navigation/drawer-controller';
import { followLink } from '#/core/navigation/follow-link';
import type { SideMenuItem } from '#/core/remote-config/app-config';
import { selectSideMenuConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { nextTick } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const ICON_SIZE = scale(22);
const DRAWER_CLOSING_TIME = 300;

/** The operator's own links, folded away under one row. */
export function SideMenuDropdownItem() {
  const [isExpanded, setIsExpanded] = useState(false);
  const dropdown = useAppSelector(selectSideMenuConfig)?.mobile?.middle?.items?.find(
    ({ key }) => key === EXTERNAL_NAVIGATION_ITEMS.HELP_DROPDOWN,
  );
  if (!dropdown || dropdown.isHidden) return null;

  const open = (url?: string) => {
    drawerController.close();
    nextTick(() => followLink(url), DRAWER_CLOSING_TIME);
  };
  return (
    <View>
      <Touchable
        testID="SideMenu-helpDropdown-item"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.header}
      >
        <Label item={dropdown} />
        <BrandIcon
          name={isExpanded ? 'Chevron-Up' : 'Chevron-Down'}
          size={ICON_SIZE}
          color={AppColors.secondary}
        />
      </Touchable>
      {isExpanded && (
        <View style={styles.links}>
          {dropdown.children
            ?.filter(({ isHidden }) => !isHidden)
            .map((link) => (
              <Touchable key={link.key} onPress={() => open(link.url)} style={styles.link}>
                <Label item={link} />
              </Touchable>
            ))}
        </View>
      )}
    </View>
  );
}

const Label = ({ item: { imageUrl, label } }: { item: SideMenuItem }) => (
  <>
    {imageUrl?.src && (
      <View style={styles.icon}>
        <ImgIx src={imageUrl.src} width={ICON_SIZE} height={ICON_SIZE} />
      </View>
    )}
    <Text style={styles.label}>{label}</Text>
  </>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(44),
    paddingVertical: scale(10),
    paddingHorizontal: scale(14),
  },
  links: { paddingTop: scale(4) },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(44),
    paddingVertical: scale(8),
    paddingHorizontal: scale(25),
  },
  icon: { marginRight: scale(15) },
  label: { flex: 1, fontSize: scale(15), color: AppColors.textPrimary },
});
