import { provideService } from '#/core/services';

let contact: typeof import('./contact') | undefined;

/** Loaded when somebody first wants support. */
async function load() {
  contact ??= await import('./contact');
  return contact;
}

export function startSupport(): void {
  provideService('support', {
    openChat: async (topic) => (await load()).openChat(topic),
    presentHelpCenter: async () => (await load()).intercomClient.presentHelpCenter(),
    openEmail: async (address) => (await load()).openEmail(address),
  });
  provideService('chat', {
    initialize: async () => (await load()).intercomClient.initialize(),
    openChat: async () => (await load()).chatService.openChat(),
    resetState: () => contact?.chatService.resetState(),
  });
}
