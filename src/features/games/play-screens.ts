/** Every screen with a game in it. They share their gates, and so are loaded together, when the first one opens. */
export { GameScreen } from './screen/GameScreen';
export { SplashGameScreen } from './splash/SplashGameScreen';
