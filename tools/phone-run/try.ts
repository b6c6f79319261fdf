import { Phone } from './phone';
import { PhoneDevice } from './phone-device';
import { startSandbox } from '../../sandbox/server';
import { sealSettings } from '../seal';
(async()=>{
process.on('uncaughtException',(e)=>{console.log(String(e.stack).slice(0,1900)); console.log((globalThis as any).P?.faults.slice(0,6).map((f:string)=>f.slice(0,1700))); process.exit()});
const sandbox = await startSandbox({port:0}); sandbox.world.settings.minimumLoadingTime = 0;
const phone = await Phone.start({ bundle: 'dist/phone/index.js', appConfig: JSON.stringify({ name:'Zevlora', extra: { build: sealSettings(sandbox.world.settings) } }), component: 'Zevlora' });
const d = new PhoneDevice(phone);
const t=Date.now();
try { await d.sees('LoginTab'); console.log('seen', Date.now()-t); await d.press('LoginTab'); 
await d.type('LoginScreen-email-input','mia@example.com'); await d.type('LoginScreen-password-input','Sandbox1!'); await d.press('LoginScreen-login-btn'); await d.sees('DepositTab'); console.log('in', Date.now()-t, Object.keys(await d.measure('UserDashboardScreen')).length);
} catch(e) { console.log(String(e).slice(0,3000)); }
console.log(phone.faults.slice(0,10).map(f=>f.slice(0,1600)), phone.faults.length);
console.log(phone.modules.calls.slice(-400).filter((c)=>/error|exception/i.test(c.method)).map((c)=>JSON.stringify(c).slice(0,1500)).slice(0,4));process.exit();
})();
