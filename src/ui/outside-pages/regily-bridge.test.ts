import { getLogger } from '#/core/logger/logger';
import { hearPage, type RegilyMessage } from './regily-bridge';

test('only questions with a key that is safe in a script are heard', () => {
  const error = jest.spyOn(getLogger(), 'error').mockImplementation();
  const heard: unknown[] = [];
  const hear = (message: object) =>
    hearPage(message as RegilyMessage<unknown>, {
      onUpdate: (...question) => heard.push(question),
      onDone: (...question) => heard.push(question),
      onEvent: (event) => heard.push(event),
    });
  hear({ eventType: 'regilyUpdateCallback', key: 7 });
  hear({ eventType: 'regilyUpdateCallback', key: 8, dataDiff: { credentials: { email: 'a@b.ca' } } });
  hear({ eventType: 'regilyEventCallback' });
  hear({ eventType: 'regilyUpdateCallback', key: '0]();alert(1);//' });
  hear({ eventType: 'regilyDoneCallback', key: '"done"' });
  hear({ eventType: 'somethingElse', key: 7 });
  expect(heard).toEqual([[undefined, 7], ['a@b.ca', 8], {}, [undefined, '"done"']]);
  expect(error).toHaveBeenCalledTimes(1);
});
