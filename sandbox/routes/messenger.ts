import type { FastifyInstance } from 'fastify';
import type { World } from '../world/world';

const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Messenger</title>
<style>
  body { display: flex; flex-direction: column; height: 100vh; margin: 0; font: 16px system-ui }
  header { display: flex; align-items: center; padding: 8px 16px; color: #fff; background: #544bc9 }
  h1 { flex: 1; margin: 0; font-size: 18px }
  button { min-width: 44px; height: 44px; border: 0; font: inherit; color: inherit; background: none }
  ul { flex: 1; overflow: auto; margin: 0; padding: 16px; list-style: none }
  li { width: fit-content; max-width: 80%; margin-bottom: 8px; padding: 8px 12px; border-radius: 12px; background: #eee }
  p { margin: 0; padding: 8px 16px; font-size: 14px; background: #f4f3ff }
  .player { margin-left: auto; background: #dcd9ff }
  form { display: flex; border-top: 1px solid #ddd }
  input { flex: 1; min-width: 0; height: 48px; padding: 0 16px; border: 0; font: inherit }
</style>
<header><h1></h1><button aria-label="Close">✕</button></header>
<p hidden></p>
<ul aria-live="polite"></ul>
<form><input aria-label="Message" placeholder="Write a message…"><button>Send</button></form>
<script>
  const [title, list, form, input] = ['h1', 'ul', 'form', 'input'].map((name) => document.querySelector(name));
  const query = new URLSearchParams(location.search);
  const isHelp = query.get('space') === 'help';
  title.textContent = isHelp ? 'Help centre' : 'Chat with us';
  form.hidden = isHelp;
  const topic = query.get('regflow_error_messages');
  Object.assign(document.querySelector('p'), { hidden: isHelp || !topic, textContent: 'Support knows: ' + topic });
  document.querySelector('header button').onclick = () => dispatchEvent(new Event('close-messenger'));
  const show = (messages) => {
    list.replaceChildren(...messages.map(({ from, text }) => Object.assign(document.createElement('li'), { className: from, textContent: text })));
    list.scrollTop = list.scrollHeight;
  };
  const call = async (options) => (await fetch('/sandbox/messenger/messages' + location.search, options)).json();
  if (isHelp) show(['How long does a withdrawal take?', 'Where do I see my limits?'].map((text) => ({ from: 'support', text })));
  else call().then(show);
  form.onsubmit = async (event) => {
    event.preventDefault();
    const text = input.value.trim();
    if (!text) return;
    input.value = '';
    show(await call({ method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify({ text }) }));
  };
</script>
</html>`;

interface Conversation {
  Querystring: { user?: string };
}

/** The outside chat service: a messenger that knows who is writing and keeps what was said. */
export function serveMessenger(server: FastifyInstance, world: World): void {
  const chatOf = (user = 'visitor') => {
    const messages = world.chats.get(user) ?? [{ from: 'support' as const, text: 'Hello! How can we help?' }];
    world.chats.set(user, messages);
    return messages;
  };
  server.get('/sandbox/messenger', async (_, reply) => reply.type('text/html').send(page));
  server.get<Conversation>('/sandbox/messenger/messages', async ({ query }) => chatOf(query.user));
  server.post<Conversation & { Body: { text: string } }>(
    '/sandbox/messenger/messages',
    async ({ query, body }) => {
      const messages = chatOf(query.user);
      messages.push(
        { from: 'player', text: String(body.text) },
        { from: 'support', text: 'Thank you, a colleague will answer in a moment.' },
      );
      return messages;
    },
  );
}
