/**
 * The one place where a lower layer calls a higher one: the request pipeline ends a login, the lifecycle
 * handlers reach analytics, chat and jackpots. Each higher module fills in its own entry when the app starts;
 * until then the entry is absent and the caller goes on without it.
 */
export interface LogoutOptions {
  reason?: 'manual' | 'sessionExpired';
}

export interface Services {
  user: {
    refreshToken(): Promise<{ accessToken: string; refreshToken: string }>;
    logout(options?: LogoutOptions): Promise<void>;
  };
}

const provided: Partial<Services> = {};

export function provideService<Name extends keyof Services>(name: Name, service: Services[Name]): void {
  provided[name] = service;
}

export function service<Name extends keyof Services>(name: Name): Services[Name] | undefined {
  return provided[name];
}
