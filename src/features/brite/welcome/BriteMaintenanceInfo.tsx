/*
 * Finds out whether bank payments are under maintenance and shows the notice about it. The hook
 * asks once, in the initialiser of its state, and keeps the answer while the component is mounted.
 * The notice checks nothing itself; the caller joins the two.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { BriteMaintenanceMessageVariant } from '../rules/constants';
import { getPspMaintenanceStatus } from '../rules/maintenance';

/** As it was when the screen opened. */
export const useIsMaintenance = () => useState(() => getPspMaintenanceStatus())[0];

interface Props {
  /**
   * Part of the translation key: "login" reads brite.loginInfoMsg, so a new variant needs a text
   * of that form.
   */
  variant: BriteMaintenanceMessageVariant;
  /**
   * Comes after the notice's own style and so wins where both set a value.
   */
  style?: StyleProp<TextStyle>;
}

/** What the player has to expect while bank payments are down. */
export const BriteMaintenanceInfo = ({ variant, style }: Props) => (
  <Text style={[styles.notice, style]}>{translate(`brite.${variant}InfoMsg`)}</Text>
);

const styles = StyleSheet.create({
  notice: {
    overflow: 'hidden',
    padding: scale(12),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.white,
    fontSize: scale(13),
    lineHeight: scale(18),
    color: AppColors.textPrimary,
  },
});
