/*
 * Starts the simulated iOS shell as soon as it is imported.
 */
import { startPhone } from './phone';

startPhone('iOS');
