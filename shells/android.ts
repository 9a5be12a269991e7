/*
 * Starts the simulated Android shell as soon as it is imported.
 */
import { startPhone } from './phone';

startPhone('Android');
