import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

export interface ButtonKind {
  type?: 'solid' | 'outline' | 'clear';
  color?: 'primary' | 'secondary' | 'accent';
}

interface Colors {
  fill: string;
  label: string;
  disabledFill: string;
  disabledLabel: string;
}

const faintBlack = alpha(AppColors.black, 0.05);

const COLORS = {
  primary: {
    fill: AppColors.black,
    label: AppColors.white,
    disabledFill: AppColors.disabledBtn,
    disabledLabel: AppColors.disabledBtnTitle,
  },
  secondary: {
    fill: faintBlack,
    label: AppColors.textPrimary,
    disabledFill: faintBlack,
    disabledLabel: AppColors.disabledBtnSecondaryTitle,
  },
  accent: {
    fill: AppColors.yellow,
    label: AppColors.textPrimary,
    disabledFill: AppColors.disabledBtnSecondary,
    disabledLabel: AppColors.disabledBtnSecondaryTitle,
  },
  outline: {
    fill: 'transparent',
    label: AppColors.textPrimary,
    disabledFill: 'transparent',
    disabledLabel: AppColors.disabledBtnSecondaryTitle,
  },
  clear: {
    fill: 'transparent',
    label: AppColors.textPrimary,
    disabledFill: AppColors.disabledBtn,
    disabledLabel: AppColors.disabledBtnTitle,
  },
} satisfies Record<string, Colors>;

/** A colour only tells solid buttons apart. */
export const getButtonColors = ({ type = 'solid', color = 'primary' }: ButtonKind): Colors =>
  COLORS[type === 'solid' ? color : type];

/** The label's colour, so that the spinner in its place shows on whatever the label showed on. */
export const getActivityIndicatorColor = (kind: ButtonKind) => getButtonColors(kind).label;

const box = (paddingHorizontal: number, minHeight: number, minWidth = 0) => ({
  paddingHorizontal: scale(paddingHorizontal),
  minHeight: scale(minHeight),
  minWidth: scale(minWidth),
});

export const BUTTON_SIZES = {
  lg: { plain: box(17, 54), outline: box(17, 60), label: { fontSize: scale(15.5) } },
  md: { plain: box(14, 43, 44), outline: box(14, 50, 44), label: { fontSize: scale(15.5) } },
  sm: { plain: box(14, 36), outline: box(11, 42), label: { fontSize: scale(14), lineHeight: scale(18) } },
};
