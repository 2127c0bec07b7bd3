export { reloadAppAsync as restartApp } from 'expo'
