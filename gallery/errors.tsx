import { ErrorScreen } from '#/ui/errors/ErrorScreen';

export const title = 'Error page';
export const group = 'Messages';
export const caption = 'What failed or is blocked, and the way on';

export const Example = () => (
  <ErrorScreen
    title="This game is not available where you are"
    description="We could not confirm that you are inside the permitted area. Switch off any VPN, allow your location and try again."
    bottomCaption="GEO-4021 · 2f9c"
  />
);
