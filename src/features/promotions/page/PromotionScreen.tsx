import { useEffect, useEffectEvent, useState } from 'react';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { usePromotion } from '#/core/static-config/hooks';
import { translate } from '#/core/translation/i18n';
import { withTransition } from '#/ui/animations/with-animation';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { PromotionPage } from './PromotionPage';
import { PromotionScreenSkeleton } from './PromotionScreenSkeleton';

interface Props {
  route: { params: { promotionIdentifier: string | number } };
}

export function PromotionScreen({ route }: Props) {
  // A link may bring a number.
  const promotionIdentifier = String(route.params.promotionIdentifier);
  // It may also name an offer that is newer than the list.
  const { data: promotions = [], isFetching, isUninitialized } = usePromotions({ isFresh: true });
  const promotion = promotions.find(
    ({ slug, id }) => slug === promotionIdentifier || id === promotionIdentifier,
  );
  const { data: body, isError } = usePromotion(promotion?.publishPath);
  // An old list is asked for again only after the first drawing.
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => setIsAsked(true), []);

  if (!promotion && !isFetching && !isUninitialized) {
    return isAsked && <NotFound promotionIdentifier={promotionIdentifier} count={promotions.length} />;
  }
  const hasNoPage = Boolean(promotion) && !body && (isError || !promotion?.publishPath);
  return (
    <ModalLayout trackID="Promotion">
      {hasNoPage ? (
        <PageError />
      ) : (
        withTransition(
          <PromotionScreenSkeleton />,
          promotion && body ? <PromotionPage key={promotion.id} promotion={promotion} body={body} /> : null,
          !body,
        )
      )}
    </ModalLayout>
  );
}

const PageError = () => (
  <ErrorScreen testID="PromotionScreen-error" description={translate('errors.notFound')} />
);

function NotFound({ promotionIdentifier, count }: { promotionIdentifier: string; count: number }) {
  const report = useEffectEvent(() =>
    getLogger().error(
      new AppError('Could not find a promotion', 'PromotionsError', { promotionIdentifier, count }),
    ),
  );
  useEffect(() => report(), [promotionIdentifier]);
  return <PageError />;
}
