import { letOthersWin } from './platform-layer/halls-of-fame';
import { letRivalsPlay } from './platform-layer/tournament-ranking';
import { type Sandbox, startSandbox } from './server';

const bundler = process.argv.includes('--dev') ? 'http://localhost:8081' : undefined;

startSandbox({ port: Number(process.env.PORT ?? 8787), bundler }).then(greet);

function greet({ origin, world }: Sandbox): void {
  letOthersWin(world);
  letRivalsPlay(world);
  const players = world.players.filter(({ note }) => note);
  console.log(`
Zevlora is ready:  ${origin}
Components:        ${origin}/gallery
What the app sent: ${origin}/sandbox

Players (e-mail, password, what is special):
${players.map(({ email, password, note }) => `  ${email.padEnd(26)} ${password.padEnd(14)} ${note}`).join('\n')}
`);
}
