/*
 * Starts the services first, then registers the root component.
 */
import { App } from './App';
import { register } from './register';
import { startServices } from './startServices';

startServices();
register(App);
