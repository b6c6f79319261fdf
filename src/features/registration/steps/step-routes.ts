/** Each step is a screen of its own, known by its place. */
export const getStepRoute = (index: number) => `OstrixRegistrationStep${index}Modal`;
export const getStepIndex = (route: string) => Number(/\d+/.exec(route)?.[0] ?? 0);
