import { toScript } from '#/platform/web-view/page-scripts';

/**
 * Makes a page go to an address when it, or a frame in it, posts a message of one of the given types. Games end
 * with such messages, meant for a web site around them. Whatever the script makes of a message, the page gets it.
 */
export const getExitScript = (addresses: Record<string, string>) => `(function () {
  var addresses = ${toScript(addresses)};
  function inspect(data) {
    try {
      var message = typeof data === 'string' ? JSON.parse(data) : data;
      var type = message.type || message.name;
      if (Object.prototype.hasOwnProperty.call(addresses, type)) window.location.href = addresses[type];
    } catch (notForUs) {}
  }
  var post = window.postMessage;
  window.postMessage = function (data) {
    inspect(data);
    return post.apply(window, arguments);
  };
  // What the page posts to itself has been seen above.
  window.addEventListener('message', function (event) {
    if (event.source !== window) inspect(event.data);
  });
})();
true;`;

const CLOSE_EVENTS = ['gameQuit', 'closeGame', 'unloaded', 'goToLobby', 'gameClose'];

export const getGameExitEventInterceptor = (lobbyUrl: string) =>
  getExitScript(Object.fromEntries(CLOSE_EVENTS.map((type) => [type, lobbyUrl])));
