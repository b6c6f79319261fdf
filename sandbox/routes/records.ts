/*
 * Serves one fixed page at /sandbox that shows what the app has sent. The server keeps no records:
 * the page asks for them every second over a BroadcastChannel, and the app in another tab answers
 * with the whole list as JSON.
 */
import type { FastifyInstance } from 'fastify';

/**
 * A BroadcastChannel joins only pages of one origin, so this page must come from the app's own.
 * Text that does not start with "[" is skipped, such as the "show" of a second page like this one.
 * The table is rebuilt only when the records or the chosen service change, so a new choice shows
 * with the next answer. Payloads are set as textContent and never read as markup.
 */
const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>What the app sent</title>
<style>
  body { font: 14px system-ui; margin: 24px }
  td { padding: 4px 12px 4px 0; vertical-align: top; border-top: 1px solid #ddd }
  pre { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; max-height: 9em; overflow: auto }
</style>
<h1>What the app sent</h1>
<label>Service <select><option value="">all</option></select></label>
<p>Open the app in another tab of this browser.</p>
<table></table>
<script>
  const [filter, note, table] = ['select', 'p', 'table'].map((name) => document.querySelector(name));
  const app = new BroadcastChannel('records');
  let shown;

  app.onmessage = ({ data }) => {
    const key = filter.value + data;
    if (key === shown || !data.startsWith('[')) return;
    shown = key;
    const records = JSON.parse(data);
    for (const channel of new Set(records.map((record) => record.channel)))
      if (![...filter.options].some((option) => option.value === channel)) filter.add(new Option(channel));
    note.hidden = true;
    table.replaceChildren();
    for (const { channel, name, payload } of records) {
      if (filter.value && filter.value !== channel) continue;
      const row = table.insertRow();
      row.insertCell().textContent = channel;
      row.insertCell().textContent = name;
      row.insertCell().append(Object.assign(document.createElement('pre'), { textContent: JSON.stringify(payload, null, 1) }));
    }
  };
  setInterval(() => app.postMessage('show'), 1000);
</script>
</html>`;

/** Calls to outside services and log records, in order. The browser build keeps them itself and tells this page. */
export function serveRecords(server: FastifyInstance): void {
  server.get('/sandbox', async (_, reply) => reply.type('text/html').send(page));
}
