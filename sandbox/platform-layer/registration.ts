import { registerPlayer } from '../back-office/profile';
import { fieldRules, registrationSteps } from '../content/registration';
import { type LayerHandlers, LayerRefusal } from './answers';
import { openSession } from './sessions';

/** The broken rules of a value, in the form in which the app finds their texts. */
const brokenRules = (field: string, value: unknown) =>
  (fieldRules[field] ?? [])
    .filter(({ isMet }) => !isMet(String(value ?? '')))
    .map(({ name }) => ({ key: `registration.${field}.${name}` }));

export const registrationHandlers: LayerHandlers = {
  'GET /registration/configuration': ({ query }) => ({
    customFormType: 'OSTRIX',
    steps: registrationSteps(query.type === 'ONTARIO'),
  }),
  'POST /registration/validate-field': ({ body }) => {
    const field = String(body.fieldName);
    const errors = brokenRules(field, body.value);
    if (errors.length) throw new LayerRefusal({ code: 4, meta: { [field]: errors } });
    return {};
  },
  'POST /registration/player': ({ world, body }) => {
    const form = body.data as Record<string, unknown>;
    const meta = Object.fromEntries(
      Object.keys(fieldRules)
        .map((field) => [field, brokenRules(field, form[field])] as const)
        .filter(([, errors]) => errors.length),
    );
    if (Object.keys(meta).length) throw new LayerRefusal({ code: 4, meta });
    return openSession(world, registerPlayer(world, form));
  },
};
