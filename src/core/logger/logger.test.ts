import { AppError } from '#/core/errors/app-error';
import { logSink } from '#/platform/log-sink';
import { createLogger, setLogContext, setLogExclusion } from './logger';

const sent = () => (globalThis.__records ?? []).filter(({ name }) => /^(error|warn|info|debug)$/.test(name));
const messages = () =>
  sent().map(({ name, payload }) => `${name}: ${(payload as { message: string }).message}`);

beforeEach(() => {
  globalThis.__records = [];
});

test('drops everything until the sink is on, and lets a failure of the start be reported then', () => {
  const { errorOnce, enableDatadog } = createLogger();
  errorOnce(new AppError('start failed'));
  expect(sent()).toEqual([]);
  enableDatadog();
  errorOnce(new AppError('start failed'));
  errorOnce(new AppError('start failed', 'Other', 'another cause'));
  expect(messages()).toEqual(['error: start failed']);
});

test('sends the same text once, unless its metadata differ', () => {
  const { warnOnce, infoOnce, enableDatadog } = createLogger();
  enableDatadog();
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  warnOnce('slow', { ms: 1 });
  warnOnce('slow', { ms: 1 });
  warnOnce('slow', { ms: 2 });
  warnOnce('');
  warnOnce('');
  infoOnce('odd', circular);
  expect(messages()).toEqual(['warn: slow', 'warn: slow', 'warn: ', 'warn: ', 'error: Could not infoOnce']);
});

test('asks for exclusion by level; a bare log is never excluded', () => {
  setLogExclusion((message, level) => level !== 'info' && !!message?.includes('timeout'));
  const logger = createLogger();
  logger.enableDatadog();
  logger.warn('request timeout');
  logger.error(new Error('request timeout'));
  logger.error(undefined);
  logger.info('request timeout');
  logger.log('request timeout');
  setLogExclusion(() => false);
  expect(messages()).toEqual(['info: request timeout', 'debug: request timeout']);
});

test('names the player, or the installation, and sends no secrets', () => {
  setLogContext(() => ({ clientId: 'client' }));
  const logger = createLogger();
  logger.enableDatadog();
  logger.warn('careful', { accessToken: 't' });
  const failure = Object.assign(new Error('Request failed'), { config: { headers: { Cookie: 'c' } } });
  Object.assign(failure, { request: failure });
  logger.error(failure);

  expect(globalThis.__records).toMatchObject([
    { name: 'setUser', payload: { id: 'client', extraInfo: { clientId: 'client' } } },
    { name: 'addAttributes', payload: { meta: { accessToken: '[REDACTED]' } } },
    { name: 'warn', payload: { attributes: { context: { clientId: 'client' } } } },
    { name: 'setUser' },
    { name: 'addAttributes', payload: { meta: {} } },
    { name: 'error', payload: { attributes: { error: expect.not.stringContaining('"c"') } } },
  ]);
});

test('nobody who logs has to do with a failure of the logger', () => {
  const logger = createLogger();
  logger.enableDatadog();
  const fail = () => {
    throw new Error('broken');
  };
  setLogExclusion(fail);
  setLogContext(fail);
  logger.warn('first');
  const setUser = jest.spyOn(logSink, 'setUser').mockImplementation(fail);
  logger.error(new Error('second'));
  setUser.mockRestore();
  setLogExclusion(() => false);
  setLogContext(() => ({}));
  expect(messages()).toEqual(['warn: first']);
});
