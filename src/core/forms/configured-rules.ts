import type { TestContext } from 'yup';
import { lookup } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { selectMarket } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectValidationRulesGlobal } from '#/core/static-config/selectors';
import { getState } from '#/core/store/store';
import { companionsOf, firstFilled } from './companions';
import type { FieldError } from './validate';

/** What the operator's own rule for the field says against a value. */
export function checkConfiguredRule(
  value: string,
  { path, parent }: Pick<TestContext, 'path' | 'parent'>,
): FieldError {
  const state = getState();
  const rule = lookup(selectValidationRulesGlobal(state), path);
  if (!rule) return undefined;

  const region = firstFilled(parent, ...companionsOf(path)) ?? selectMarket(state);
  const ofRegion = <Value>(table: Record<string, Value> | undefined) =>
    lookup(table, region.toUpperCase()) ?? table?.default;

  const { min = 0, max = Number.POSITIVE_INFINITY } = ofRegion(rule.length) ?? {};
  const { minLength, maxLength, invalidInput } = rule.errorMessages ?? {};
  const withLimits = (translation = 'errors.inputInvalid') => ({ translation, props: { min, max } });
  if (value.length < min) return withLimits(minLength);
  if (value.length > max) return withLimits(maxLength);

  const pattern = compile(ofRegion(rule.pattern), path);
  return !pattern || pattern.test(value) ? undefined : invalidInput || 'errors.inputInvalid';
}

function compile(pattern: string | undefined, path: string): RegExp | undefined {
  try {
    return pattern ? new RegExp(pattern.replace(/^\/|\/$/g, '')) : undefined;
  } catch {
    getLogger().error(
      new AppError(`[Validation Methods] - Invalid regex pattern for field "${path}": ${pattern}`),
    );
  }
}
